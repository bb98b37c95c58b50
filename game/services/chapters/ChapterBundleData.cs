/// <summary>A chapter that is downloaded.</summary>
public class ChapterBundleData
{
    /// <summary>What the name of the chapter's file begins with.</summary>
    public string assetName = "";

    public string chapterName = "";

    /// <summary>The chapter's number.</summary>
    public int index;

    public Picture? icon;

    /// <summary>True if the chapter's films are played from files.</summary>
    public bool isVideoBaseChapter;
}
