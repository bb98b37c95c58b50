/*
 * Builds the playing screen in code and returns its sheet. Screen makes the pad, stick, text line
 * and areas first, because the setup of the HUD component at the end stores references to them.
 * Press and Pocket are local functions that put buttons into the areas already made and bind each
 * one to a key. Actions go from a button through its calls to the HUD.
 */
using Content.Scenes;

namespace Content.Player;

/// <summary>Plain buttons for all that the player can do, until the real screen is there.</summary>
static class PlainControls
{
    public static SceneObject Screen()
    {
        var sheet = Sheets.Sheet("HUD");
        sheet.Tag = Constant.TAG.HUD;
        var pad = sheet.Cover("Look pad", Color.Clear).Add<LookPad>();
        var stick = sheet.Area("Stick", -760, -340, 180, 180).Add<Joystick>();
        var line = sheet.Panel("Instructions", 0, 470, 900, 70);
        var text = line.Text("", 36, 0, 0, 860, 60);
        var instructions = line.Add<Gloomhall_5.InstructionsManager>(i => i.instructionsText = text);
        var buttons = sheet.Area("Buttons", 0, 0, 1920, 1080);
        var pockets = sheet.Area("Pockets", 0, -470, 460, 100);
        pockets.Add<Canvas>();
        var box = sheet.Panel("Description", 0, -120, 420, 60);
        box.Active = false;
        var cross = sheet.Area("Crosshair", 0, 0, 10, 10).Add<Image>(i => i.TakesPointer = false);

        sheet.Add<HUD>(h =>
        {
            (h.touchControls, h.joystickControl, h.JoyStick) = (pad, stick, stick.Object);
            (h.instructionManager, h.HUDITems, h.InventoryTrayCanvas) = (instructions, buttons, pockets);
            (h.crosshairImage, h.descriptionBox, h.descriptionText) = (cross, box, box.Text("", 32, 0, 0, 400, 50));
            // Made without calls, unlike Drop, Crouch and Jump; the HUD holds it in a field, and
            // it starts out unusable.
            h.interactButton = Press("Use", 760, -100, Key.E);
            h.interactButton.IsUsable = false;
            h.dropItemBtn = Press("Drop", 760, -210, Key.Q, Call.To(h, s => s.DropItem()));
            h.crouchBtn = Press("Crouch", 760, -320, Key.C, Call.To(h, s => s.Toggle_Crouch()));
            h.jumpBtn = Press("Jump", 760, -430, Key.Space, Call.To(h, s => s.ToggleIsJumped(false)), Call.To(h, s => s.ToggleJump(true)));
            // Run has neither a call nor a HUD field; the Sprint on the button's own object takes
            // their place.
            Press("Run", -500, -430, Key.LeftShift).Object.Add<Sprint>();
            (h.hideButton, h.unhideButton) = (Press("Hide", 0, -250, Key.E), Press("Come out", 0, -250, Key.E));
            h.inventoryTrayButtons = [.. Enumerable.Range(0, 4).Select(i => Pocket(h, i))];
        });
        return sheet;

        Button Press(string name, float x, float y, Key key, params Call[] calls)
        {
            var button = buttons.Button(name, x, y, 170, 80, calls);
            (button.Key, button.ClicksAtOnce) = (key, true);
            return button;
        }

        Button Pocket(HUD hud, int index)
        {
            // Subtracting 1.5 centres the four pockets: indexes 0 to 3 give x = -165, -55, 55 and
            // 165.
            var area = pockets.Area($"Pocket{index + 1}", (index - 1.5f) * 110, 0, 100, 100);
            area.Add<Image>(i => i.Color = "FFF8E6C0");
            // Adding the index to D1 gives the keys 1 to 4, so index 3 answers to D4 and selects
            // item 3. Pockets start unusable.
            return area.Add<Button>(b => (b.Key, b.IsUsable, b.OnClick) = (Key.D1 + index, false, new(Call.To(hud, s => s.SelectItemAtIndex(index)))));
        }
    }
}
