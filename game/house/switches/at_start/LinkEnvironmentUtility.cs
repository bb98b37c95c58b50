public class LinkEnvironmentUtility : Component
{
    public SceneObject? brokenChair;
}
