/// <summary>What sticks to the teacher: egg, cake and berries on the spot nearest to where they were aimed, and soot.</summary>
public partial class TeaserAnimationEvents
{
    const string Opacity = "_Opacity";

    [Required]
    public SceneObject brokenEggOnFace = null!,
        Cake = null!;

    public SceneObject[] eggsOnBody = [],
        cakesOnBody = [];

    /// <summary>Spots where a berry can burst. Each has a child object for each kind of berry.</summary>
    public SceneObject[] berrysOnFace = [],
        berrysOnBody = [];

    [Required]
    public Model face = null!,
        Body = null!;

    [Required]
    public Material FaceNormalMaterial = null!,
        FaceBombMaterial = null!,
        BodyNormalMaterial = null!,
        BodyBombMaterial = null!;

    /// <summary>
    /// The position getters fill these indices and the Enable methods read them later, so the
    /// position has to be asked for first. A value of -1 stands for no spot. ThrownBerryIndex is
    /// shared by face and body, so a second berry changes the kind for both.
    /// </summary>
    int indexForBodyEgg,
        indexForBodyCake,
        indexForBerryFace,
        indexForBerryBody,
        ThrownBerryIndex = -1;

    Routine? cakeFade;

    Material materialForCakeFace => Cake.Get<Model>()!.OwnMaterial();

    // -- where a thrown thing will land

    public Vector3 GetEggOnBodyPosition(Vector3 point) => Nearest(eggsOnBody, point, out indexForBodyEgg);

    public Vector3 GetCakeOnBodyPosition(Vector3 point) => Nearest(cakesOnBody, point, out indexForBodyCake);

    public Vector3 GetBerryOnFacePosition(int kind, Vector3 point)
    {
        ThrownBerryIndex = kind;
        return Nearest(berrysOnFace, point, out indexForBerryFace);
    }

    public Vector3 GetBerryOnBodyPosition(int kind, Vector3 point)
    {
        ThrownBerryIndex = kind;
        return Nearest(berrysOnBody, point, out indexForBerryBody);
    }

    /// <summary>The nearest spot as seen from the front. Of two that are equally near, the earlier one.</summary>
    static Vector3 Nearest(SceneObject[] spots, Vector3 point, out int index)
    {
        Logger.Log("TouchPoint is " + point);
        // Depth is left out: for a point at (0, 0, 5), a spot at (1, 0, 0) has the squared
        // distance 1 and beats one at (0, 2, 5) with 4, though that one is closer in space. There
        // must be at least one spot, because MinBy throws on an empty sequence of value tuples.
        index = spots.Index().MinBy(spot => (spot.Item.Position - point).AsVector2().LengthSquared()).Index;
        return spots[index].Position;
    }

    // -- egg and cake

    public void EnableEgg() => brokenEggOnFace.Active = true;

    public void DisableEgg() => brokenEggOnFace.Active = false;

    public void EnableEggOnBody() => eggsOnBody.ElementAtOrDefault(indexForBodyEgg).Switch(true);

    /// <summary>
    /// Takes the cakes off her body as well, while indexForBodyCake keeps its value.
    /// </summary>
    public void DisableEggOnBody()
    {
        CleanBody();
        indexForBodyEgg = -1;
    }

    public void EnableCake() => Cake.Active = true;

    public void DisableCake() => Cake.Active = false;

    /// <summary>
    /// Clamping turns the -1 left by DisableCakeOnBody into 0, so the first spot gets the cake if
    /// no position was asked for since. The egg's lookup finds no spot in that case.
    /// </summary>
    public void EnableCakeOnBody() => cakesOnBody[Math.Clamp(indexForBodyCake, 0, cakesOnBody.Length - 1)].Active = true;

    public void DisableCakeOnBody()
    {
        CleanBody();
        indexForBodyCake = -1;
    }

    public void ShowCakeOnFace()
    {
        // A fade that still runs would thin the new cream and switch the cake off at its end.
        Stop(cakeFade);
        EnableCake();
        materialForCakeFace.PictureOffset = new(0, Chance.Between(-0.5f, 0.5f));
        ShowCream(0.4f);
    }

    public void VanishCakeFromFace()
    {
        Stop(cakeFade);
        cakeFade = Run(FadeCake());
    }

    IEnumerator<Wait> FadeCake()
    {
        yield return Wait.NextFrame;
        // Fourteen steps of 0.05 s take 0.7 s, and the opacity falls from 1.3 / 1.39, about 0.94,
        // to 0. Counting in whole tenths makes the last step exactly -1.
        for (var tenths = 3; tenths >= -10; tenths--)
        {
            ShowCream(tenths / 10f);
            yield return Wait.Seconds(0.05f);
        }
        DisableCake();
        CleanBody();
    }

    /// <param name="thickness">From -1 (invisible) to 0.4 (opaque).</param>
    void ShowCream(float thickness) => materialForCakeFace.Numbers[Opacity] = MathF.Min(1, (thickness + 1) / 1.39f);

    void CleanBody()
    {
        eggsOnBody.Switch(false);
        cakesOnBody.Switch(false);
    }

    /// <summary>
    /// Undoes the soot that DisableBurger puts on her, but leaves egg and cake on her face.
    /// </summary>
    public void EnableNormalMaterials()
    {
        CleanBody();
        face.Material = FaceNormalMaterial;
        Body.Material = BodyNormalMaterial;
    }

    // -- berries

    public void EnableBerryOnFace() => ShowBerry(berrysOnFace, indexForBerryFace);

    public void EnableBerryOnBody() => ShowBerry(berrysOnBody, indexForBerryBody);

    /// <summary>
    /// Berries on her body vanish too, and the kind is forgotten until the next berry position is
    /// asked for.
    /// </summary>
    public void DisableBerryOnFace()
    {
        CleanBerries();
        indexForBerryFace = -1;
    }

    public void DisableBerryOnBody()
    {
        CleanBerries();
        indexForBerryBody = -1;
    }

    /// <summary>
    /// Kind 2 at spot 1 switches on the third child of the second spot.
    /// </summary>
    void ShowBerry(SceneObject[] spots, int spot) =>
        spots.ElementAtOrDefault(spot)?.Children.ElementAtOrDefault(ThrownBerryIndex).Switch(true);

    void CleanBerries()
    {
        foreach (var berry in berrysOnFace.Concat(berrysOnBody).SelectMany(spot => spot.Children))
            berry.Active = false;
        ThrownBerryIndex = -1;
    }
}
