/// <summary>Four buttons that lead to the game's pages elsewhere.</summary>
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

    static void Open(string service, string page)
    {
        Constant.LogDesignEvent($"Link:{service}:Click:{Scenes.Active}");
        Links.Open(page);
    }
}
