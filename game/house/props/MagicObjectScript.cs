/// <summary>The crystal ball. A click on it is only written to the log.</summary>
public class MagicObjectScript : Component, IPointerTarget
{
    public void PointerDown() => Logger.Log("Magic Object has been clicked");
}
