namespace PullTheString;

/// <summary>The sheet that shows all liquids: a second camera draws their drops into a picture as large as the window.</summary>
public class ResizeQuadEffectController : Component
{
    public static ResizeQuadEffectController? instance
    {
        get => field.IfExists();
        private set;
    }

    [Required]
    public Camera EffectCamera = null!;

    /// <summary>If true, shows the picture upside down.</summary>
    public bool FlipTexture;
    public int sorting;

    protected override void OnWake() => instance ??= this;

    protected override void OnStart()
    {
        var main = Camera.Main!;
        EffectCamera.FlatHeight = main.FlatHeight;
        EffectCamera.Object.LocalPosition = EffectCamera.Object.LocalPosition with { Y = main.Object.LocalPosition.Y };
        Build();
    }

    protected override void OnFrame()
    {
        if (EffectCamera.Target is not { } picture || picture.Width != Screen.Width || picture.Height != Screen.Height)
            Build();
    }

    void Build()
    {
        var liquid = Get<Model>()!.Material!;
        liquid.Picture = EffectCamera.Target = new(Screen.Width, Screen.Height);
        liquid.PictureScale = new(1, FlipTexture ? -1 : 1);
    }

    /// <param name="flipTex">0 or 1 sets <see cref="FlipTexture"/>; any other value leaves it unchanged.</param>
    public static void RebuildTextures(int flipTex)
    {
        if (instance == null)
            foreach (var found in World.FindAll<ResizeQuadEffectController>())
                if ((instance ??= found) != found)
                    found.Object.Destroy();
        if (flipTex is 0 or 1)
            instance?.FlipTexture = flipTex == 1;
        instance?.Build();
    }

    public void levelEndCameraZeoom(float size) => EffectCamera.FlatHeight = 2 * size;

    public void AboutToRebuildAll() => EffectCamera.Target = null;

    /// <summary>Higher numbers are further in front, by a centimetre each.</summary>
    public void SetSorting(int order)
    {
        Position -= new Vector3(0, 0, (order - sorting) * 0.01f);
        sorting = order;
    }
}
