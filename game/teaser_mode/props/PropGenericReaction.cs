/// <summary>A prop that the player has chosen on the prop bar. It is thrown at her, or does its work as soon as it appears.</summary>
public abstract class PropGenericReaction : Component
{
    [Required]
    public AudioSource hitSource = null!;

    public AudioClip[] propHitOnFaceDialogue = [],
        propHitOnBodyDialogue = [];

    /// <summary>Seconds from the prop's use until it is gone.</summary>
    public float destroyTimeForFaceHit = 2,
        destroyTimeForBodyHit = 2;

    /// <summary>The prop's index in the lists of her reactions.</summary>
    protected abstract int PropIndex { get; }

    /// <summary>The prop's index in the saved list of props, or null for a free prop.</summary>
    protected virtual int? ListIndex => null;

    protected TeaserModeUIController Teaser => field ??= World.Find<TeaserModeUIController>()!;
    protected TeaserAnimationController Teacher => Teaser.teaserAnimationController;
    protected TeaserAnimationEvents Events => Teacher.Get<TeaserAnimationEvents>()!;

    /// <summary>Called when the player clicks her while this prop is chosen.</summary>
    public virtual void ApplyObject(RayHit hit) { }

    public float DestroyTimeFor(string zone) => zone == Constant.TAG.FACE ? destroyTimeForFaceHit : destroyTimeForBodyHit;

    /// <summary>Removes the prop, and clears the choice on the bar. Otherwise, the next click would wait for the missing prop.</summary>
    public virtual void DestroyObject() => Teaser.RemovePlacedObject();

    protected void UseOnePiece()
    {
        if (ListIndex is not { } index)
            return;
        Teaser.teaserInventoryManager.Add(index, -1);
        Teaser.FillQuantities();
    }

    protected void React(string zone = Constant.TAG.BODY) => Teacher.PlayRelatedAnimations(zone, PropIndex);

    protected void SayLine(string zone = Constant.TAG.BODY) =>
        Say(Chance.Of(zone == Constant.TAG.FACE ? propHitOnFaceDialogue : propHitOnBodyDialogue));

    protected static void Say(AudioClip line, bool isLoop = false) => TeaserDialoguePlayer.Instance.PlayDialogue(line, isLoop);

    protected static bool IsFaceOrBody(string zone) => zone is Constant.TAG.FACE or Constant.TAG.BODY;
}
