/// <summary>The way out of the pantry, the scene that sells items.</summary>
public class MenuStoreHandler : Component
{
    public void OnBackBtnPressed() => SceneNames.IntermediateToMenu.Load();
}
