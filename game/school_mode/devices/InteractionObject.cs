using static badStundent.InSchool;

namespace badStundent;

/// <summary>A screwdriver in the vending machine: it rattles for five seconds,
/// and then fires cans at everybody who came to look.</summary>
public class InteractionObject : PrankDevice
{
    [Required]
    public SceneObject sodaCanPrefab = null!,
        spawnPoint = null!;

    public float shootForce = 20,
        cycleDuration = 0.3f;

    public override PickableTypes Needs => PickableTypes.Screwdriver;
    protected override TaskKind Counts => TaskKind.Vending;
    protected override string Reported => "VendingMachine";

    protected override void ShowWhatItNeeds() => Ui.controls.ShowToastVendingMachine();

    protected override void Arm()
    {
        Band.ChangeMusicOnSuspense();
        redirectionScript.RedirectToMeFunction();
        AnimateBuildup(times: 9);
        Film(after: 2.5f);
        Later(nameof(StartSodaBlast), 5);
    }

    public void StartSodaBlast()
    {
        LetHerHear();
        Bang();
        Hub.PlayKidsSodaBlastReaction();
        TaskDelay();
        Tween
            .On(prop)
            .Scale(new(1.1f, 0.9f, 1), 0.1f)
            .Scale(new(0.9f, 1.1f, 1), 0.1f)
            .Scale(Vector3.One, 0.1f)
            .Loops(times: (int)(7 / cycleDuration))
            .EachTime(ShootSodaCanWithParticle)
            .AtEnd(() =>
            {
                Band.ChangeMusicToNormal();
                Disarm();
                Hub.After(7, Hub.ResetAllKidsAfterRagdoll);
            });
    }

    public void ShootSodaCanWithParticle()
    {
        Board.PlayAudioClip(Board.vendingMachineCanThrow);
        explosionFx.Flash();
        // The cans fly away from the machine, never back into it.
        var way = new Vector3(Chance.Between(-1f, 1f) * 0.7f, Chance.Between(0.1f, 0.3f), Chance.Between(0.5f, 1f));
        var can = sodaCanPrefab.Clone(position: spawnPoint.Position);
        can.Get<Body>()!.Push(Vector3.Transform(Vector3.Normalize(way), spawnPoint.Rotation) * shootForce, PushKind.Impulse);
        can.Get<Body>()!.Spin = Chance.InSphere(10);
        can.Destroy(40);
        // If a film is playing, it shows cans of its own, so this one is hidden.
        SchoolFilm.Current?.LeavesOut(can, explosionFx);
    }
}
