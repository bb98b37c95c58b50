/// <summary>Shows where the magnifying glass can be used while the player touches this.</summary>
public class PlayerDetector : Component
{
    public SceneObject? magnifyingGlassPlacer;

    protected override void Collided(Collision collision) =>
        magnifyingGlassPlacer.Switch(collision.Other.Name is "Player0(Clone)" or "Player1(Clone)");
}
