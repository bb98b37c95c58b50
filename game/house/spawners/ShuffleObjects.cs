/// <summary>Makes chests swap places each time this component is switched on.
/// Each chest then slides along the path that belongs to its new place.</summary>
public class ShuffleObjects : Component
{
    public List<SceneObject> Objects = [];

    protected override void OnEnabled()
    {
        Log.Write("Enabled Suffle Chest--------------------------------------");
        var places = Objects.ConvertAll(chest =>
            (chest.Position, chest.Rotation, From: chest.Get<MoveTween>()?.StartPos, To: chest.Get<MoveTween>()?.EndPos)
        );
        Chance.Shuffle(places);
        foreach (var (chest, place) in Objects.Zip(places))
        {
            chest.MoveTo(place.Position, place.Rotation);
            if (chest.Get<MoveTween>() is not { } move || place is not { From: { } from, To: { } to })
                continue;
            move.StartPos = from;
            move.EndPos = to;
            move.Enabled = false;
            move.Enabled = true;
        }
    }
}
