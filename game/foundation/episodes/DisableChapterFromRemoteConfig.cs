using System.Globalization;

/// <summary>Hides chapters that are too much for devices with little memory.</summary>
public class DisableChapterFromRemoteConfig : Component
{
    /// <summary>Chapter n is at index n - 1.</summary>
    public List<SceneObject?> Chapters = [];

    /// <summary>The numbers of the chapters to hide, still as text.</summary>
    public string[] arr = [];

    protected override void OnWake()
    {
        if (!Constant.isLowRamDevice)
            return;
        arr = Constant.ChaptersToDisableOnLowEnd.Split(',');
        foreach (var text in arr)
        {
            // Until the remote values arrive, the list contains only an empty text.
            if (!int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var chapter))
                continue;
            if (chapter < 1 || chapter > Chapters.Count)
                continue;
            if (Chapters[chapter - 1] is { } shown)
                shown.Active = false;
        }
    }
}
