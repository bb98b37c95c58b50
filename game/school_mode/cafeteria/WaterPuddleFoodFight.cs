/// <summary>Spills one drink after another on the floor while food is flying.</summary>
public class WaterPuddleFoodFight : Component
{
    public List<SceneObject> waterPuddle = [],
        waterPuddlePoint = [];
    public int noOfWaterPuddle;

    protected override void OnEnabled() => Run(Spill());

    IEnumerator<Wait> Spill()
    {
        for (var i = 0; i < noOfWaterPuddle; i++)
        {
            Chance.Of(waterPuddle).Clone(Chance.Of(waterPuddlePoint)).Destroy(40);
            yield return Wait.Seconds(Chance.Between(0.5f, 1.5f));
        }
    }
}
