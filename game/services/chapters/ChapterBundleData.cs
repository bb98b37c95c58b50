/// <summary>A chapter that is downloaded.</summary>
public class ChapterBundleData
{
    /// <summary>What its file's name begins with.</summary>
    public string assetName = "";

    public string chapterName = "";

    /// <summary>The chapter's number.</summary>
    public int index;

    public Picture? icon;

    /// <summary>Its films are played from files.</summary>
    public bool isVideoBaseChapter;
}
