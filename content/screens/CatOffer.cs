/*
 * Builds the dialog that offers the cat game, with one button that leads into it and one that runs
 * the caller's closed action.
 */
using Content.Menus;
using Content.Pictures;

namespace Content.Screens;

/// <summary>The dialog that tells the player about the cat game and lets him try it.</summary>
static class CatOffer
{
    public static Dialog Add(SceneObject sheet, Call closed)
    {
        var dialog = sheet.Dialog("Cat game", "Fancy being her cat?", 1160, 640, Tone.Honey, SheetLayer.Question);
        dialog.Screen.Add(new TakesControls { what = Control.All });
        dialog.Page.Showpiece(Snapshots.CatsFace.Sticker(), -340, -50, 380, 380);
        dialog.Page.Text("Push her plates off the table, and let the dog take the blame.", 44, 200, 10, 640, 260).Left();
        // The entrance is made before the buttons because both ways in, entering and paying, call
        // this one component.
        var entrance = CatMode.CatSplash.Entrance(dialog.Screen);
        var enter = Call.To(entrance, e => e.LoadCatGameplaySceneFromGamePlayPopUp());
        dialog.Page.WayIn(SceneNames.GamePlayCat, "Try now", 330, -216, 430, Key.V, enter, Call.To(entrance, e => e.PayForCat()));
        // Enter and Escape both decline, so only V or a press on the other button starts the cat
        // game.
        dialog.Page.Button("Later", Tone.Plum, -12, -216, 216, 100, Key.Enter, closed).OnEscape();
        return dialog;
    }
}
