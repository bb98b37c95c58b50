using Content.Pictures;

namespace Content.Menus;

/// <summary>The page on which the player chooses a child: two cards, beside the stage on which the chosen child stands.</summary>
static class PlayerPage
{
    public static readonly (string Name, string Says, Tone Tone)[] Children =
    [
        ("Jory", "Never did his homework. Always has a plan.", Tone.Tomato),
        ("Welna", "Top of the class. Nobody ever suspects her.", Tone.Sky),
    ];

    public static void Add(SceneObject sheet, MainMenu menu)
    {
        var screen = sheet.Shade("Player selection", SheetLayer.Screen, MenuStates.PLAYER_SELECTION, Color.Clear);
        menu.playerSelectionCanvas = screen;
        var choice = screen.Add(
            new PlayerSelection
            {
                characterModels = menu.characterModels,
                mainCanvases = menu.canvases,
                playerSelectionCanvas = screen,
            }
        );
        var done = Call.To(choice, c => c.PlayerSelectionBackPressed());
        screen.Title("Who dares?", done);
        choice.selectionImages = [.. Children.Index().Select(child => Card(screen, choice, child.Index))];
        choice.leftBtn = screen.Sign("Previous", "back", Tone.Plum, 150, -60, 96, Key.A, Call.To(choice, c => c.LeftBtnPressed()));
        choice.rightBtn = screen.Sign("Next", "on", Tone.Plum, 690, -60, 96, Key.D, Call.To(choice, c => c.RightBtnPressed()));
        screen.Button("That's me", Tone.Honey, -450, -400, 480, 130, Key.Enter, done);
    }

    /// <returns>The tick that shows that this child is chosen.</returns>
    static SceneObject Card(SceneObject screen, PlayerSelection choice, int index)
    {
        var (name, says, tone) = Children[index];
        var chooses = screen.Press(
            name,
            Tone.Cream,
            -670 + index * 440,
            30,
            390,
            590,
            Key.D1 + index,
            Call.To(choice, c => c.PlayerSelected(index))
        );
        // Otherwise a quick choice would be ignored, and the Enter that follows it would begin with the other child.
        chooses.IsReadyAtOnce = true;
        var card = chooses.Object;
        card.Get<Tile>()!.Corner = 44;
        card.Showpiece(Snapshots.Faces[index].Sticker(), 0, 100, 346, 346, tone);
        card.Heading(name, 76, 0, -124, 340, 100, tone);
        card.Note(says, 29, 0, -220, 330, 90);
        var chosen = card.Card("Chosen", 160, 270, 96, 90, Tone.Mint);
        chosen.Show("Tick", Signs.Of("tick", Tone.Mint), 0, 0, 100, 100);
        chosen.Add<Pops>();
        return chosen;
    }
}
