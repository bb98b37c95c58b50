/// <summary>Shows one of several things, chosen at random.</summary>
public class RandomGameObject : Component
{
    public SceneObject[] ObjetsToShuffle = [];

    /// <summary>The index of the thing that is shown.</summary>
    public int RandomNumber;

    protected override void OnStart()
    {
        if (ObjetsToShuffle.Length == 0)
            return;
        ObjetsToShuffle.Switch(false);
        RandomNumber = Chance.Between(0, ObjetsToShuffle.Length);
        ObjetsToShuffle[RandomNumber].Active = true;
    }
}
