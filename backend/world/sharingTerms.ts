/**
 * Gives the choices of how long a report may be shared, and the HTML text that explains the
 * sharing to members. Both lists use the same month options, so a duration added to the exceptions
 * also appears among the answers.
 */
const months = (count: number) => ({ value: String(count), text: `${count} Ay` });

/**
 * The number 3 becomes the value "3" with the text "3 Ay".
 */
export const EXCEPTION_DURATIONS = [1, 3, 6, 12].map(months);

/** An answer may also hold for the one report that was asked for. */
export const ANSWER_DURATIONS = [{ value: '0', text: 'Tek Seferlik' }, ...EXCEPTION_DURATIONS];

/**
 * Names the pages Tanımlı İstisnalarım and Bize Yazın, so it has to change with their titles.
 */
export const SHARING_CLARIFICATION = `
<h3>Rapor paylaşımında kişisel verileriniz</h3>
<p>Veltora, veri sorumlusu sıfatıyla, raporunuzun onay verdiğiniz kişi veya kurumla paylaşılabilmesi için kimlik,
iletişim ve finansal bilgilerinizi işler.</p>
<h3>Hangi veriler paylaşılır?</h3>
<p>Risk raporu kredilerinizi, kartlarınızı, limitlerinizi, borçlarınızı ve ödeme geçmişinizi; çek raporu keşide
ettiğiniz çeklerin ödenme durumunu içerir. Yalnızca onay verdiğiniz türdeki rapor paylaşılır.</p>
<h3>Kiminle, ne kadar süreyle?</h3>
<p>Raporunuz yalnızca onay verdiğiniz kişi veya kuruma, seçtiğiniz süre boyunca sunulur. Süreli bir izni Tanımlı
İstisnalarım sayfasından dilediğiniz zaman silebilirsiniz.</p>
<h3>Haklarınız</h3>
<p>Verilerinizin işlenip işlenmediğini ve kimlere aktarıldığını öğrenebilir, eksik veya yanlış olanların
düzeltilmesini isteyebilirsiniz. Başvurularınızı Bize Yazın sayfasından iletebilirsiniz.</p>`;
