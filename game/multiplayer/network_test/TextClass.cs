/// <summary>The labels of the network test scene, which show what arrived.</summary>
public class TextClass : Component
{
    [Required]
    public Label counterText = null!,
        statusText = null!,
        numberText = null!,
        StringText = null!,
        floatText = null!,
        boolText = null!;

    public void BackButton()
    {
        Network.Disconnect();
        SceneNames.Menu.Load();
    }
}
