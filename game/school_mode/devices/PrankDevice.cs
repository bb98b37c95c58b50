using static badStundent.InSchool;

namespace badStundent;

/// <summary>Something in the school that the right item turns into a prank. It takes the item, draws a crowd, and goes off.</summary>
public abstract class PrankDevice : Offering
{
    /// <summary>The collider that the crosshair finds. It is off while the device is at work.</summary>
    [Required]
    public Collider objectCollider = null!;

    /// <summary>The collider that the teacher can hear. It is on only for the moment in which she listens.</summary>
    [Required]
    public Collider noise = null!;

    [Required]
    public RedirectToMe redirectionScript = null!;

    [Required]
    public AudioSource audioSource = null!;

    /// <summary>The part that shakes and swells.</summary>
    [Required]
    public SceneObject prop = null!;

    /// <summary>The template of the device's punchline.</summary>
    [Required]
    public SceneObject film = null!;

    /// <summary>Effects that are shown while the device is rigged, when it goes off, and permanently afterwards.</summary>
    public SceneObject? riggedFx,
        explosionFx,
        trace;

    public AudioClip? beepAudio,
        explosionAudio;

    public bool isTampered;

    bool hasGoneOff;

    public abstract PickableTypes Needs { get; }
    protected abstract TaskKind Counts { get; }

    /// <summary>The device's name in the reports.</summary>
    protected abstract string Reported { get; }

    protected abstract void ShowWhatItNeeds();

    protected abstract void Arm();

    /// <summary>Once the device has gone off, no task needs it any more,
    /// so it is offered only to a player who could set it off again.</summary>
    public override bool CanOffer => !isTampered && IsRunning && (!hasGoneOff || Thrower.currentPickable == Needs);

    public override void Offer()
    {
        Ui.controls.InteractionBtn(true);
        Ui.controls.SetInteractButtonListener(Apply);
    }

    public virtual void Apply()
    {
        if (isTampered)
            return;
        if (Thrower.currentPickable != Needs)
        {
            ShowWhatItNeeds();
            return;
        }
        Report($"Gameplay:{Reported}:Interact");
        Thrower.UseUp();
        // In a chase he has to run, so he isn't told to stand and watch.
        if (!Teacher.HasItInForHim)
            Ui.controls.ShowToastCustomItemApplication();
        isTampered = redirectionScript.Object.Active = true;
        objectCollider.Enabled = false;
        riggedFx.Switch(true);
        ThisLevel.Await(Counts);
        audioSource.Play(beepAudio, loop: true);
        Arm();
    }

    /// <summary>Calls the crowd now, and repeatedly until the device goes off, because some classmates may be held up.</summary>
    protected void KeepCalling(Action<bool> call) => Run(Calling(call));

    IEnumerator<Wait> Calling(Action<bool> call)
    {
        for (var isFirst = true; isTampered; isFirst = false)
        {
            call(isFirst);
            yield return Wait.Seconds(3);
        }
    }

    /// <summary>Shows the device's film, as soon as no other film is playing.</summary>
    protected void Film(float after = 0, SceneObject? doubled = null) =>
        Hub.After(after, () => Hub.AfterFilm(() => SchoolFilm.Play(film, Object, doubled)));

    /// <summary>Makes the device rattle and swell the given number of times.</summary>
    protected void AnimateBuildup(int times = 5) =>
        Tween
            .On(prop)
            .ShakePosition(new(0.04f), 0.3f)
            .Scale(new(1.2f, 0.8f, 1), 0.1f)
            .Scale(new(0.8f, 1.2f, 1), 0.1f)
            .Scale(Vector3.One, 0.05f)
            .Loops(times: times);

    protected void Bang()
    {
        audioSource.Play(explosionAudio);
        riggedFx.Switch(false);
        explosionFx.Flash();
        trace.Switch(true);
        hasGoneOff = true;
    }

    protected void LetHerHear()
    {
        noise.Enabled = true;
        DetectionManager.instance?.TryToDetection(false);
        noise.Enabled = false;
    }

    /// <summary>Throws the teacher too, if she is near, and sends her back to her post some seconds later.</summary>
    protected void ThrowTeacher(float resetAfter)
    {
        if (redirectionScript.teacher is { fieldOfView.PlayerIsInCollider: false } she && she.BlowAway(Position))
            Hub.After(resetAfter, she.ResetDameVorla);
    }

    /// <summary>Throws a classmate away from the device. He lies there for some seconds. Returns false if he is down already.</summary>
    protected bool Floor(KidHitReaction kid, float seconds) => kid.KnockOver(seconds, awayFrom: Position);

    /// <summary>Leaves the marks of the prank on those who were hit in the film, wherever they have been thrown.</summary>
    protected void LeaveMarks()
    {
        foreach (var victim in film.AllInChildren<LeftWith>())
            Classmate(victim.Name, Hub.kidsToDance)?.IsLeftWith(victim.look);
    }

    protected static KidHitReaction? Classmate(string name, List<KidHitReaction> among) =>
        among.Find(kid => kid.kidLocomotion.Name == name);

    /// <summary>Makes it possible to rig the device again.</summary>
    protected void Disarm()
    {
        isTampered = redirectionScript.Object.Active = false;
        objectCollider.Enabled = true;
    }

    public void TaskDelay() => ThisLevel.Count(Counts);

    public void ChangeTask() => Hub.ChangeTask();

    public void ResetAllKids() => Hub.ResetAllKids();
}
