/// <summary>A brush makes a clown of her in three strokes, and then she is handed the mirror.</summary>
public class FacePaintAction : PlacedProp
{
    protected override int PropIndex => 12;
    protected override int? ListIndex => 8;
    protected override int Quiet => 20;

    protected override void Use()
    {
        hitSource.Play();
        Later(nameof(PlayDialogue), 2);
        Later(nameof(Apply), 4);
        Later(nameof(DisableObject), destroyTimeForBodyHit);
    }

    public void PlayDialogue() => Say(propHitOnFaceDialogue[0]);

    public void Apply()
    {
        SayLine();
        React();
    }

    public void DisableObject()
    {
        Object.Child(0).Active = false;
        Later(nameof(DestroyObject), destroyTimeForFaceHit);
    }

    /// <summary>The paint has dried, so it stays. Only the wet drops disappear.</summary>
    public override void DestroyObject()
    {
        foreach (var drops in PaintTexturesOnFace.Drops)
            World.WithTag(drops)!.Get<Model>()!.Enabled = false;
        base.DestroyObject();
    }
}
