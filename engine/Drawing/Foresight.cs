using System.Diagnostics;

namespace Engine;

/// <summary>Makes shapes and pictures ahead, so that a thing that is shown for the first time holds no picture up.</summary>
public static class Foresight
{
    /// <summary>A window is open. Without one, nothing is ever looked at.</summary>
    internal static bool IsNeeded { get; set; }

    static int? dueAt;

    /// <summary>A scene or a level has just been put up. Once it has started, with its own sky and lamps, one picture may take its time.</summary>
    internal static void SceneIsSet() => dueAt = Time.Step + 2;

    /// <summary>This is that picture.</summary>
    internal static bool TakesTurn()
    {
        if (!(Time.Step >= dueAt))
            return false;
        dueAt = null;
        return true;
    }

    /// <summary>All that hangs below an object, also what is switched off; for behind a loading screen.</summary>
    public static void Of(SceneObject root)
    {
        if (!IsNeeded)
            return;
        SceneIsSet();
        foreach (var model in root.AllInChildren<Model>().Where(model => model.Mesh != null))
        foreach (var part in model.Parts)
            Textures.Of(model.MaterialAt(part.Slot)?.Picture);
        foreach (var image in root.AllInChildren<Image>())
            image.Prepare();
    }

    /// <summary>The pictures on the scene's sheets, a few in each step, while the player looks at what is there already.</summary>
    public static IEnumerator<Wait> OfAllSheets()
    {
        const int MillisecondsAStep = 4;
        // What is not prepared yet would take far longer than a step.
        if (!IsNeeded || !Preparation.IsComplete)
            yield break;
        var step = Stopwatch.StartNew();
        foreach (var image in World.FindAll<Image>(activeOnly: false))
        {
            image.Prepare();
            if (step.ElapsedMilliseconds < MillisecondsAStep)
                continue;
            yield return Wait.NextFrame;
            step.Restart();
        }
    }
}
