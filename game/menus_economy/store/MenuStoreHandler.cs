/// <summary>Lets the player leave the pantry, the scene that sells items.</summary>
public class MenuStoreHandler : Component
{
    public void OnBackBtnPressed() => SceneNames.IntermediateToMenu.Load();
}
