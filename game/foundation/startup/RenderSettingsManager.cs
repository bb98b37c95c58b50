using System.Globalization;

/// <summary>Rates the device's power. On a weak device it lowers the picture quality, and tells the player so once.</summary>
public class RenderSettingsManager : Component
{
    public static RenderSettingsManager? instance
    {
        get => field.IfExists();
        private set;
    }

    public string deviceModel = "";

    /// <summary>In gigabytes of 1000 megabytes.</summary>
    public float totalRam;

    public float _deviceProcessorCount;

    /// <summary>In gigahertz.</summary>
    public float _deviceProcessorFrequency;

    public float machineScore,
        minimumDeviceScore = 50,
        lowTierDeviceScore = 20;

    /// <summary>Shown once on weak devices.</summary>
    public SceneObject? performancePopup;

    protected override void OnWake()
    {
        instance = this;
        Device.MemoryIsLow += OptimizeGameplay;
    }

    protected override void OnStart()
    {
        Time.StepsPerSecond = 30;
        CalculateSystemScore();
    }

    protected override void OnDestroyed() => Device.MemoryIsLow -= OptimizeGameplay;

    public void CalculateSystemScore()
    {
        deviceModel = Device.Model;
        totalRam = Device.MemoryMegabytes / 1000f;
        _deviceProcessorCount = Device.Processors;
        _deviceProcessorFrequency = Device.ProcessorMegahertz / 1000f;
        machineScore = _deviceProcessorFrequency * (totalRam * _deviceProcessorCount);
        if (machineScore <= minimumDeviceScore)
        {
            Log.Write("The device is low in specs so quality settings may vary accordingly");
            OptimizeGameplay();
        }
        Constant.isLowRamDevice = totalRam < 2;
    }

    /// <summary>Switches the low-end mode on; it stays on until the game ends.</summary>
    public void OptimizeGameplay()
    {
        var isLowTier = machineScore <= lowTierDeviceScore;
        Constant.isLowEndDevice = true;
        Time.PhysicsStep = 0.03f;
        if (Quality.TextureLimit <= 2)
            Quality.TextureLimit = isLowTier ? 3 : 2;
        Quality.SharpensSlantedTextures = false;
        Quality.WaitsForDisplay = false;
        Constant.explicitPlayerCameraFar = isLowTier ? 19 : 23;
        Constant.explicitSecondaryCameraFar = isLowTier ? 6 : 10;

        // The popup exists only in the splash scene, but this method can also be called later, when memory runs low.
        if (PreferenceManager.OptimizationMessageGiven || !performancePopup.Exists())
            return;
        PreferenceManager.OptimizationMessageGiven = true;
        Constant.LogDesignEvent("Splash:LowSpecsDevice:MachineScore:" + machineScore.ToString("G7", CultureInfo.InvariantCulture));
        performancePopup.Active = true;
    }
}
