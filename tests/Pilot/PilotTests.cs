/*
 * Tests the pilot on a tiny shop whose button starts out hidden, and whose sales go into the
 * preferences and onto a sign. One test buys, restarts and buys again; the other checks what a
 * failure tells.
 */
using Xunit.Sdk;

namespace Tests;

/// The pilot itself: it waits for what it presses, keeps what the game saved, and says what it saw when it fails.
public class PilotTests
{
    class Shop : Component
    {
        public SceneObject? Door;
        public Label? Sign;

        protected override void OnStart() => Later(nameof(Open), 2);

        void Open() => Door!.Active = true;

        public void Buy()
        {
            // The count lives in the preferences, so it outlasts a restart, which ends the session
            // but keeps the saved files.
            Preferences.SetInt("bought", Preferences.GetInt("bought") + 1);
            Sign!.Text = $"Sold {Preferences.GetInt("bought")}";
        }
    }

    static SceneObject MakeShop()
    {
        SceneObject canvas = new("canvas"),
            button = new("BuyButton") { Active = false },
            sign = new("sign");
        button.SetParent(canvas);
        sign.SetParent(canvas);
        canvas.Add<Canvas>();
        button.Add<Rect>();
        button.Add(new Label { Text = "<b>Buy</b> it" });
        sign.Add(new Rect { AnchoredPosition = new(0, 300) });
        var shop = canvas.Add(new Shop { Door = button, Sign = sign.Add<Label>() });
        button.Add(new Button { OnClick = new(Call.To(shop, s => s.Buy())) });
        return canvas;
    }

    [Fact]
    public void It_waits_for_a_button_presses_it_and_comes_back_to_what_was_saved()
    {
        // "Sold 2" proves that the first sale was read back. The button is found by its text
        // without the tags, then by its object's name.
        Pilot.Starts(() => [MakeShop()]).Presses("Buy it").Sees("sold 1").Restarts(() => [MakeShop()]).Presses("BuyButton").Sees("Sold 2");
    }

    [Fact]
    public void It_fails_with_what_the_game_showed()
    {
        var pilot = Pilot.Among(MakeShop()).Presses("buy it");
        // One second is enough here, as nothing called "Sell" will come.
        var failure = Assert.Throws<XunitException>(() => pilot.Presses("Sell", within: 1));
        Assert.Contains("the button \"Sell\"", failure.Message);
        Assert.Contains("Sold 1", failure.Message);
        Assert.Contains("Buy it (BuyButton)", failure.Message);
    }
}
