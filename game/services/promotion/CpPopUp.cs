/// <summary>Shows the promoted product, and leads to its page.</summary>
public class CpPopUp : Component
{
    [Required]
    public Image smallcpImage = null!;

    public string CPUrlAndroid = "",
        CPUrlIOS = "";

    /// <summary>
    /// Copying at each opening picks up a product that ABTesting.ChangeCP has chosen since the last
    /// one.
    /// </summary>
    protected override void OnEnabled()
    {
        // Without a manager, the popup keeps its own addresses and picture.
        if (MediationHandler.Instance is not { } facade)
            return;
        CPUrlAndroid = facade.DefaultAndroidCPURL;
        CPUrlIOS = facade.DefaultIOSCPURL;
        smallcpImage.Picture = facade.smallCPImage.Picture;
    }

    public void MoreGames() => Links.Open(CPUrlAndroid);
}
