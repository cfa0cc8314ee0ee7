import type { NativeInterfaces, PhoneSystem } from '../../../scripts/nativeInterfaces';

export interface Device {
  width: number;
  height: number;
  scale: number;
  fontScale: number;
  insets: { top: number; right: number; bottom: number; left: number };
}

/** What outlives the end of the application. */
export interface PhoneMemory {
  files: Map<string, Uint8Array>;
  stores: Map<string, Map<string, unknown>>;
  secrets: Map<string, string>;
}

/** Bytes travel as texts with one letter each. */
export interface SentRequest {
  url: string;
  method: string;
  headers: [string, string][];
  body?: string;
}

export type Reply = { error: string } | { status: number; headers: [string, string][]; body: string };

/** What lies outside of the phone's engine. Only texts and plain functions cross the border. */
export interface PhoneHost {
  system: PhoneSystem;
  device: Device;
  interfaces: NativeInterfaces;
  /** The files that are packaged with the application, by their path in the package. */
  packaged: Record<string, string>;
  memory: PhoneMemory;
  /** The link with which the system opens the application. */
  startLink?: string;
  isOnline: boolean;
  fetch(request: string, onReply: (reply: string) => void): void;
  reportFault(text: string): void;
  noteCall(module: string, method: string, values: unknown[]): void;
}

export const host = (globalThis as unknown as { phoneHost: PhoneHost }).phoneHost;

export const isIos = host.system === 'ios';
