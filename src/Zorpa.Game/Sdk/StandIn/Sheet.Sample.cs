/*
 * Opens example sheets with fixed texts and choices through Show rather than Ask, so no answer is
 * set and closing one reports to nobody.
 */
namespace Zorpa.Sdk;

public sealed partial class Sheet
{
    public static class Sample
    {
        private static IEnumerable<SheetChoice> People => Person.All.Select(person => new SheetChoice(person.Name, person.Picture));

        public static Sheet Default() => Open("#ui_login_btn_vessa", "#platform_account_desc", People);

        public static Sheet Price() => Open("#ruby_name", "× 60\n#platform_price_desc", "$4.99");

        public static Sheet Friends() => Open("#ui_invite_friends_btn_facebook", "", People.Concat(People).Concat(People));

        private static Sheet Open(string title, string words, params IEnumerable<SheetChoice> choices)
        {
            // Show translates its texts, so the Localizator has to be ready first.
            Localizator.PreInit();
            return Show(title, words, [.. choices])!;
        }
    }
}
