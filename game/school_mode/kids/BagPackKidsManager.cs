/// <summary>Two classmates who tug at one bag until something hits one of them.</summary>
public class BagPackKidsManager : Component
{
    public static BagPackKidsManager? instance
    {
        get => field.IfExists();
        private set;
    }

    public List<KidHitReaction> bagPackKids = [];

    protected override void OnWake() => instance ??= this;

    /// <summary>When one of the two classmates who tug at the bag has been hit, makes the other let go of it and start his day.</summary>
    public void DisableOtherKid(KidHitReaction passedKid)
    {
        foreach (var kid in bagPackKids)
            if (kid != passedKid && !kid.kidLocomotion.Enabled)
                EnablePassedKid(kid);
    }

    public void EnablePassedKid(KidHitReaction passedKid) => passedKid.RestartKidAI();
}
