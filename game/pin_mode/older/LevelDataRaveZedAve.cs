namespace PullTheString;

/// <summary>The characters and objects of a pin puzzle of the older kind, which brings its own instead of using the scene's.</summary>
public class LevelDataRaveZedAve : Component
{
    public string levelName = "";
    public Camera? mainCam,
        timelineCam;
    public SceneObject? teacherCharacter,
        Jory_,
        Welna_,
        objectToHide,
        levelCompleteEffect,
        prankPoint;
    public SceneObject[] levelPins = [];

    /// <summary>Whether the teacher faces right on her way to her end point.</summary>
    public bool isTeacherEndpointRight;

    /// <summary>Seconds until the level ends, once the teacher has been pranked or may catch a child.</summary>
    public float panelShowTime = 1;

    /// <summary>Where the teacher goes unless she is sent elsewhere.</summary>
    public SceneObject? targetplayer;

    protected override void OnStart() => mainCam = Camera.Main;
}
