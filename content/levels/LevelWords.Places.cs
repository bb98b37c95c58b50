namespace Content.Levels;

/// Places that the player comes to, and things that have a button of their own.
static partial class LevelWords
{
    /// <summary>A volume on the floor.</summary>
    public static SceneObject Volume(string name, Vector3 at, Vector3 size)
    {
        var volume = new SceneObject(name) { LocalPosition = at, Layer = Layers.IgnoresRays };
        volume.Add(
            new BoxCollider
            {
                IsTrigger = true,
                Center = new(0, size.Y / 2, 0),
                Size = size,
            }
        );
        return volume;
    }

    /// <summary>Coming here shows a step.</summary>
    public static SceneObject Reach(string name, Vector3 at, Vector3 size, int step)
    {
        var volume = Volume(name, at, size);
        volume.Add(new UpdateHintOnPlayerTrigger { HintIndex = step });
        return volume;
    }

    /// <summary>Shows a step as soon as it is switched on.</summary>
    public static SceneObject Tell(int step)
    {
        var told = new SceneObject($"Step {step}") { Active = false };
        told.Add(new HintUpdateUtility { hintToUpdate = step });
        return told;
    }

    /// <summary>A thing with a button of its own, which is there while the player's eyes are near.</summary>
    /// <param name="then">Appear after its use, and hang below it.</param>
    public static T Tap<T>(string says, Vector3 at, float near, Action<T> fill, params SceneObject[] then)
        where T : Interactable, new()
    {
        var thing = new SceneObject(says) { LocalPosition = at, Layer = Layers.IgnoresRays };
        thing.Add(new SphereCollider { IsTrigger = true, Radius = near });
        var button = OwnButton(thing, says);
        foreach (var each in then)
        {
            each.Active = false;
            each.SetParent(thing);
        }
        return thing.Add<T>(t =>
        {
            t.interactionBtn = button.Object;
            t.objectsToEnable = then;
            t.objectsEnableTime = new float[then.Length];
            fill(t);
        });
    }

    /// <summary>Some things hide what their button lies on, so it lies on two sheets that are only its own.</summary>
    static Button OwnButton(SceneObject thing, string says)
    {
        var sheet = Sheets.Sheet("Button", SheetLayer.Overlay);
        sheet.SetParent(thing, keepWorldPose: false);
        var width = 150 + says.Length * 20;
        var button = sheet.Whole("Panel").Whole("Holder").Press(says, Tone.Mint, 40 + width / 2, -66, width, 78, Key.E);
        button.Object.Word(says, Tone.Mint, 40, 0, 3, width - 40, 70);
        button.Object.Active = false;
        return button;
    }
}
