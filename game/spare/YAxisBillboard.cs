/// <summary>A standing sign that turns towards its target but never tips over.</summary>
[Spare("BillboardSprite turns every marker to the eye")]
public class YAxisBillboard : Component
{
    public SceneObject? target;

    protected override void OnFrame()
    {
        if (!target.Exists())
            return;
        var way = (target.Position - Position) with { Y = 0 };
        if (way.LengthSquared() > 0.001f)
            Rotation = Turn.Towards(way);
    }
}
