/// <summary>The way from a partner's offer back to the main menu.</summary>
public class OffersPanel : Component
{
    public void LoadLevel() => SceneNames.Menu.Load();
}
