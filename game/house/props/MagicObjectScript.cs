/// <summary>The crystal ball notices a click; only the log tells of it.</summary>
public class MagicObjectScript : Component, IPointerTarget
{
    public void PointerDown() => Logger.Log("Magic Object has been clicked");
}
