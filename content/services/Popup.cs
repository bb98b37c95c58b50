namespace Content.Services;

/// <summary>
/// Opens popups that have templates of their own.
/// They are created when they are opened, and destroyed when they are closed.
/// </summary>
sealed class Popup : Component
{
    public void Open(string name) => Resources.Clone("Popups/" + name);

    /// <summary>For a button on any screen: <c>Popup.Opens(sheet, "Privacy")</c>.</summary>
    public static Call Opens(SceneObject screen, string name) => Call.To(screen.Get<Popup>() ?? screen.Add<Popup>(), p => p.Open(name));

    public static Call Closes(Dialog dialog) => Call.To(dialog.Screen, screen => screen.Destroy());

    /// <summary>Makes the dialog of a popup's template. It is shown as soon as the template is copied.</summary>
    public static Dialog Dialog(string name, string heading, float width, float height, Tone cover, SheetLayer layer = SheetLayer.Dialog)
    {
        var dialog = Dialogs.Dialog(null, name, heading, width, height, cover, layer);
        dialog.Screen.Active = true;
        return dialog;
    }
}
