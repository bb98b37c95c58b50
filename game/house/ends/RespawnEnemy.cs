using static InLevel;

/// <summary>Brings the teacher back when her car hits this. The car is wrecked, and she climbs out.</summary>
public class RespawnEnemy : Component
{
    public new SceneObject? Position;
    public SceneObject? Enemy;
    public AudioClip? clip;

    protected override void OnStart() => Enemy = Hub.neighbor;

    protected override void ContactBegan(Collider other)
    {
        if (other.Name != "Car" || !Enemy.Exists())
            return;
        if (Position != null)
            Enemy.Position = Position.Position;
        Enemy.Active = true;
        Later(nameof(FinishLevel), 10);
    }

    public void FinishLevel() => HUD.Instance?.ShowLevelWin();
}
