/// <summary>A slingshot with one berry in it, which bursts where it was aimed.</summary>
public class SlingShotAction : PropGenericReaction
{
    [Required]
    public ThrowItemFromSling throwItemFromSlingObj = null!;

    [Required]
    public Animator slingAnimator = null!;

    public float forceToHit = 200,
        DisableTimeForFace = 3,
        DisableTimeForBody = 3;

    [Fresh]
    public Vector3 pointToThrow;

    protected override int PropIndex => 15;
    protected override int? ListIndex => 11;

    public override void ApplyObject(RayHit hit)
    {
        var zone = hit.Object.Tag;
        if (!IsFaceOrBody(zone))
        {
            // Returns before UseOnePiece, so a click beside her face and body costs no slingshot.
            Teaser.ResetValues();
            return;
        }
        TeaserModeUIController.timeForCheckNoInput = -20;
        UseOnePiece();
        hitSource.Play();
        SayLine(zone);

        var isFace = zone == Constant.TAG.FACE;
        var kind = throwItemFromSlingObj.itemIndex;
        // Depends on the berry that was picked at random when the sling was enabled.
        // ThrowItemToTeacher aims at this point, so it is set before the trigger for the shot.
        pointToThrow = isFace ? Events.GetBerryOnFacePosition(kind, hit.Point) : Events.GetBerryOnBodyPosition(kind, hit.Point);
        Later(nameof(DisableObject), isFace ? DisableTimeForFace : DisableTimeForBody);
        slingAnimator.Trigger("Shoot");
        Run(Land(zone));
    }

    IEnumerator<Wait> Land(string zone)
    {
        yield return Wait.Seconds(0.2f);
        React(zone);
        // The berry has burst on her, and must not be seen flying on.
        throwItemFromSlingObj.EnableBerry.Destroy();
    }

    public void DisableObject()
    {
        Object.Child(0).Active = false;
        // The second of two delays: with the default times, the child is hidden 3 seconds after
        // the click and the prop removed 2 seconds later. This one uses the face time after a body
        // hit too.
        Later(nameof(DestroyObject), destroyTimeForFaceHit);
    }
}
