/// <summary>A chapter that is downloaded.</summary>
public class ChapterBundleData
{
    /// <summary>The stem of its file's name.</summary>
    public string assetName = "";

    public string chapterName = "";

    /// <summary>The chapter's number.</summary>
    public int index;

    public Picture? icon;

    /// <summary>Its films are played from files.</summary>
    public bool isVideoBaseChapter;
}
