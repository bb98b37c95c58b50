/// <summary>A chapter that has to be downloaded.</summary>
public class ChapterBundleData
{
    /// <summary>The start of the chapter's file name.</summary>
    public string assetName = "";

    public string chapterName = "";

    /// <summary>The chapter's number.</summary>
    public int index;

    public Picture? icon;

    /// <summary>True if the chapter's films are played from files.</summary>
    public bool isVideoBaseChapter;
}
