/// <summary>When the player touches this, shows the place where he can use the magnifying glass.</summary>
public class PlayerDetector : Component
{
    public SceneObject? magnifyingGlassPlacer;

    protected override void Collided(Collision collision) =>
        magnifyingGlassPlacer.Switch(collision.Other.Name is "Player0(Clone)" or "Player1(Clone)");
}
