/// <summary>Four buttons that link to pages outside the game.</summary>
public class LinksPortal : Component
{
    public string YouTube = "films",
        Tiktok = "clips",
        Discord = "club",
        Facebook = "fans";

    public void FacebookLinkOpen() => Open("Facebook", Facebook);

    public void YoutubeLinkOpen() => Open("Youtube", YouTube);

    public void TiktokLinkOpen() => Open("Tiktok", Tiktok);

    public void DiscordLinkOpen() => Open("Discord", Discord);

    /// <summary>
    /// The service only names the event, and the page is what opens. In a scene called Hall, the
    /// Discord button logs "Link:Discord:Click:Hall" and then opens the page "club".
    /// </summary>
    static void Open(string service, string page)
    {
        Constant.LogDesignEvent($"Link:{service}:Click:{Scenes.Active}");
        Links.Open(page);
    }
}
