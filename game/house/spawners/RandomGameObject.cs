/// <summary>Of several things one is there, and never the same for sure.</summary>
public class RandomGameObject : Component
{
    public SceneObject[] ObjetsToShuffle = [];

    /// <summary>Which it is.</summary>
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
