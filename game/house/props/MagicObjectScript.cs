public class MagicObjectScript : Component, IPointerTarget
{
    public void PointerDown() => Logger.Log("Magic Object has been clicked");
}
