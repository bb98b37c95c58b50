/// <summary>Keeps the broken chair for a level to find; nothing of it is seen.</summary>
[Spare("It notes down what nobody reads")]
public class LinkEnvironmentUtility : Component
{
    public SceneObject? brokenChair;
}
