/// <summary>A chapter that must be downloaded before it can be played.</summary>
public class ChapterBundleData
{
    /// <summary>The start of the chapter's file name.</summary>
    public string assetName = "";

    public string chapterName = "";

    /// <summary>The chapter's number.</summary>
    public int index;

    public Picture? icon;

    /// <summary>True if the chapter's films are separate files, which are saved to the disk and played from there.</summary>
    public bool isVideoBaseChapter;
}
