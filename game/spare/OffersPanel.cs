/// <summary>A panel of offers, with a button that leads back to the main menu.</summary>
[Spare("Every scene's own buttons lead to the other modes")]
public class OffersPanel : Component
{
    public void LoadLevel() => SceneNames.Menu.Load();
}
