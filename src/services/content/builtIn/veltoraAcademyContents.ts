import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const veltoraAcademyContents: BuiltInItem[] = [
  ['veltoraacademy.contents.q1', 'Kredi Notu Nedir, Nasıl Oluşur?', 'What Makes Up a Credit Score?', {
    descTr: 'Notunuzu nelerin belirlediğini bilirseniz, onu yükseltmek için nereden başlayacağınızı da bilirsiniz.',
    descEng: 'Once you know what shapes your score, you also know where to begin raising it.',
    imageTr: '/storage/academy/score.svg', imageEng: '/storage/academy/score.svg',
    dateTr: '14 Ocak 2026', dateEng: '14 January 2026',
    detailTr:
      'Kredi notu, kredi ve kart borçlarınızı bugüne kadar nasıl ödediğinizi <strong>1 ile 1900</strong> arasında tek bir sayıyla özetler. Bankalar başvurunuzu değerlendirirken bu nota da bakar; ancak kararı, gelirinizi ve kendi kurallarını da gözeterek kendileri verir.' +
      '<h3>Notunuzu neler belirler?</h3><ul><li><strong>Ödeme alışkanlıklarınız.</strong> Zamanında yapılan ödemeler notu yükseltir, gecikmeler düşürür. En çok etki eden budur.</li><li><strong>Mevcut borcunuz.</strong> Limitlerinizin ne kadarını kullandığınız da borcun tutarı kadar önemlidir.</li><li><strong>Kredi geçmişiniz.</strong> Uzun süredir düzenli kullanılan ürünler hakkınızda daha çok şey söyler.</li><li><strong>Yeni ürünleriniz.</strong> Kısa sürede açılan çok sayıda kredi ve kart, riskin arttığına işaret edebilir.</li></ul>' +
      '<h3>Neler belirlemez?</h3>Maaşınız ve birikimleriniz notun parçası değildir. Kendi notunuza bakmanız da onu düşürmez. Hiç kredili ürün kullanmadıysanız notunuz hesaplanamayabilir; bu, kötü bir notunuz olduğu anlamına gelmez.' +
      '<h3>Ne kadar sürede yükselir?</h3>Not, finans kuruluşları yeni bilgi bildirdikçe değişir. Geciken bir borcu kapatmak ilk adımdır; izinin hafiflemesi ise aylar süren düzenli ödemeyle olur.<br><br><strong>Ücret karşılığında notunuzu yükseltmeyi ya da geçmişinizi silmeyi vaat edenlere inanmayın.</strong> Doğru bir kaydı kimse silemez. Raporunuzda hatalı bir kayıt görürseniz, düzeltilmesi için onu bildiren kuruluşa başvurun.',
    detailEng:
      'A credit score sums up how you have repaid your loans and cards so far in one number from <strong>1 to 1900</strong>. Banks look at it when they weigh an application, but the decision is their own, and rests on your income and their rules too.' +
      '<h3>What shapes your score?</h3><ul><li><strong>How you pay.</strong> Payments on time raise the score and late ones lower it. Nothing counts for more.</li><li><strong>What you owe.</strong> The share of your limits that you use matters as much as the amount.</li><li><strong>Your credit history.</strong> Products that you have used steadily for a long time say more about you.</li><li><strong>Your new products.</strong> Many loans and cards opened within a short time can be a sign of rising risk.</li></ul>' +
      '<h3>What does not?</h3>Your salary and your savings are no part of the score, and looking at your own score does not lower it. If you have never used a credit product, there may be no score yet. That is not the same as a bad one.' +
      '<h3>How long does it take to rise?</h3>The score changes as lenders report new facts. Settling a late debt is the first step; its mark fades only with months of regular payments.<br><br><strong>Do not believe anyone who offers to raise your score or wipe your history for a fee.</strong> Nobody can delete a correct record. If you find a wrong one in your report, ask the lender that reported it to correct it.',
  }],
  ['veltoraacademy.contents.q2', 'Kredi Kartı Limiti Nasıl Belirlenir?', 'How Is a Card Limit Set?', {
    descTr: 'Limitiniz neye göre belirlenir, ne kadarını kullanmalısınız ve asgari ödeme size neye mal olur?',
    descEng: 'What your limit rests on, how much of it to use, and what paying only the minimum costs.',
    imageTr: '/storage/academy/card.svg', imageEng: '/storage/academy/card.svg',
    dateTr: '09 Haziran 2026', dateEng: '09 June 2026',
    detailTr:
      'Kart limiti, bankanın size vermeyi kabul ettiği en yüksek borçtur; <strong>gelirinizin bir parçası değildir.</strong> Banka limiti belirlerken gelirinize, diğer borçlarınıza ve ödeme geçmişinize bakar. Mevzuat da tüm kartlarınızın toplam limitini gelirinize göre sınırlar.' +
      '<h3>Ne kadarını kullanmalısınız?</h3>Borcunuzu limitinize bölün. 40.000 TL limitli bir kartta 10.000 TL borcunuz varsa kullanım oranınız <strong>%25</strong> olur. Herkes için geçerli bir eşik yoktur; ancak aylarca dolu kalan bir limit, bütçenizin zorlandığını düşündürür.' +
      '<h3>Asgari ödeme yeterli mi?</h3>Asgari tutarı zamanında öderseniz gecikmeye düşmezsiniz, ama kalan borca faiz işler. Örneğin aylık %4 faizle devreden 10.000 TL, vergiler hariç ayda yaklaşık <strong>400 TL</strong> faiz doğurur. Dönem borcunun tamamını son ödeme tarihine kadar ödediğinizde ise alışverişlerinize faiz ödemezsiniz.' +
      '<h3>Üç iyi alışkanlık</h3><ul><li>Son ödeme tarihini, gelirinizin yattığı günün hemen sonrasına denk getirin.</li><li>Yeni bir taksitli alışverişten önce, süren taksitlerinizin aylık toplamına bakın.</li><li>Nakit avansı son çare olarak görün: faizi, parayı çektiğiniz gün işlemeye başlar.</li></ul>',
    detailEng:
      'A card limit is the most that a bank agrees to lend you; <strong>it is no part of your income.</strong> The bank sets it by your income, your other debts and your payment history. Regulation also caps the total limit of all your cards by your income.' +
      '<h3>How much of it should you use?</h3>Divide your debt by your limit. With 10,000 TL owed on a card whose limit is 40,000 TL, you use <strong>25%</strong>. No one threshold holds for everybody, but a limit that stays full for months suggests a budget under strain.' +
      '<h3>Is the minimum payment enough?</h3>Paying the minimum on time keeps you out of arrears, but the rest bears interest. At 4% a month, for example, 10,000 TL carried over costs about <strong>400 TL</strong> a month before taxes. Pay the whole statement by its due date, and your purchases bear no interest.' +
      '<h3>Three good habits</h3><ul><li>Have the due date fall just after the day on which your income arrives.</li><li>Before you buy on instalments, add up the instalments that you already pay each month.</li><li>Treat a cash advance as the last resort: its interest runs from the day you take the money.</li></ul>',
  }],
  ['veltoraacademy.contents.q3', 'Dört Adımda Borç Planı', 'A Debt Plan in Four Steps', {
    descTr: 'Borçlarınızı tek listede toplayın, sıraya koyun ve her ay uygulayabileceğiniz bir planla azaltın.',
    descEng: 'Put your debts on one list, set them in order, and bring them down with a plan that you can keep.',
    imageTr: '/storage/academy/budget.svg', imageEng: '/storage/academy/budget.svg',
    dateTr: '23 Mart 2026', dateEng: '23 March 2026',
    detailTr:
      'Birden çok borcu aynı anda ödemek zordur. İyi bir plan karmaşık olmak zorunda değildir; <strong>her ay uygulanabilir olması</strong> yeter.' +
      '<h3>1. Hepsini yazın</h3>Her kredi, kart ve ek hesap için kalan borcu, aylık faiz oranını, en az ödemeyi ve ödeme gününü not edin. Risk Raporu, unuttuğunuz bir hesabı bulmanıza yardım eder.' +
      '<h3>2. Ayırabileceğiniz tutarı bulun</h3>Aylık gelirinizden kira, fatura ve mutfak gibi zorunlu giderleri çıkarın. Tahmin etmek yerine son üç ayın hesap hareketlerine bakın. Beklenmedik bir masrafın yeni borca dönüşmemesi için küçük bir payı da kenara koyun.' +
      '<h3>3. Bir sıra seçin</h3>Önce gecikmiş borçları kapatın ve her borcun en az ödemesini yapın. Artan parayı tek bir borca yönlendirin:<ul><li><strong>Faizi en yüksek olandan</strong> başlarsanız toplamda en az faizi ödersiniz.</li><li><strong>En küçük olandan</strong> başlarsanız ilk sonucu daha çabuk görürsünüz.</li></ul>Bir borç bitince, ona ayırdığınız tutarı sıradakine ekleyin.' +
      '<h3>4. Zorlanırsanız erken konuşun</h3>Bir ödemeyi yapamayacağınızı gördüğünüzde, gecikmeye düşmeden bankanıza başvurun. Yapılandırma tekliflerini yalnızca taksite göre değil, <strong>toplam geri ödemeye</strong> göre karşılaştırın: vade uzadıkça taksit küçülür, ödediğiniz faiz ise büyür.',
    detailEng:
      'Paying off several debts at once is hard. A good plan need not be clever; it only has to be <strong>one that you can keep every month.</strong>' +
      '<h3>1. Write them all down</h3>For each loan, card and overdraft, note what is left, the monthly interest rate, the least payment and the due day. Your Risk Report helps you find an account that you have forgotten.' +
      '<h3>2. Find what you can spare</h3>Take rent, bills, food and other essentials from your monthly income. Go by your last three months of statements rather than by guesswork. Put a little aside too, so that a surprise does not turn into new debt.' +
      '<h3>3. Choose an order</h3>Settle what is overdue first, and make the least payment on every debt. Put all that remains into one of them:<ul><li>Begin with <strong>the highest interest rate</strong>, and you pay the least interest in all.</li><li>Begin with <strong>the smallest debt</strong>, and you see a result sooner.</li></ul>When one is paid off, add its payment to the next.' +
      '<h3>4. If it gets tight, speak up early</h3>When you see that you will miss a payment, go to your bank before it is late. Compare offers to restructure by <strong>the total repayment</strong>, not by the instalment alone: a longer term makes the instalment smaller and the interest greater.',
  }],
  ['veltoraacademy.contents.q4', 'Çek Alırken Nelere Bakmalı?', 'Before You Take a Cheque', {
    descTr: 'Birkaç dakikalık kontrol, karşılıksız çıkan bir çekin peşinde aylar geçirmenizi önleyebilir.',
    descEng: 'A few minutes of checking can spare you months of chasing a cheque that has bounced.',
    imageTr: '/storage/academy/cheque.svg', imageEng: '/storage/academy/cheque.svg',
    dateTr: '02 Eylül 2026', dateEng: '02 September 2026',
    detailTr:
      'İleri tarihli bir çeki kabul ettiğinizde, karşı tarafa o güne kadar <strong>kredi açmış olursunuz.</strong> Bu yüzden hem çeke hem de onu düzenleyen kişiye, yani keşideciye bakın.' +
      '<h3>Çekin üzerinde</h3><ul><li>Düzenleme tarihi ve yeri, bankanın adı ve keşidecinin imzası bulunmalıdır.</li><li>Yazıyla ve rakamla yazılan tutar aynı olmalıdır; farklıysa yazıyla olan geçerlidir.</li><li>Silinti ya da kazıntı olmamalı, arkasındaki cirolar birbirini kesintisiz izlemelidir.</li></ul>' +
      '<h3>Keşidecinin geçmişinde</h3>Çekin karekodunu okutarak keşidecinin önceki çeklerini nasıl ödediğini görebilirsiniz. Karşılıksız çeklerin yalnızca sayısına değil, <strong>ne kadar yeni olduklarına</strong> ve sonradan ödenip ödenmediklerine de bakın. Elinizdeki çek, keşidecinin her zamanki tutarlarından çok büyükse nedenini sorun.' +
      '<h3>Çeki aldıktan sonra</h3>Çeki kayıt sistemine kaydedin, iki yüzünün kopyasını saklayın ve tarihini takviminize yazın. Bankaya ibraz süresi kısadır; kaçırırsanız bazı haklarınızı kaybedersiniz. Süreyi bankanızdan öğrenin.<br><br>Temiz bir geçmiş iyi bir işarettir, ama <strong>ödeme garantisi değildir.</strong> Alacaklarınızı tek bir keşidecide toplamayın.',
    detailEng:
      'When you accept a post-dated cheque, you <strong>give the other party credit</strong> until that day. So look both at the cheque and at the one who wrote it, the drawer.' +
      '<h3>On the cheque</h3><ul><li>It must bear the date and place of issue, the name of the bank and the signature of the drawer.</li><li>The amount in words and in figures should agree; where they differ, the words hold.</li><li>Nothing should be erased or scratched out, and the endorsements on its back should follow one another without a gap.</li></ul>' +
      '<h3>In the record of the drawer</h3>Scan the QR code on the cheque to see how the drawer has paid earlier ones. Look not only at how many have bounced, but at <strong>how recent they are</strong> and whether they were paid later. If your cheque is far larger than those that the drawer usually writes, ask why.' +
      '<h3>Once you have taken it</h3>Register the cheque, keep a copy of both sides, and put its date into your calendar. The time for presenting it to the bank is short, and you lose some of your rights if you miss it. Ask your bank how long you have.<br><br>A clean record is a good sign, but <strong>no guarantee of payment.</strong> Do not let all that you are owed rest on one drawer.',
  }],
];
