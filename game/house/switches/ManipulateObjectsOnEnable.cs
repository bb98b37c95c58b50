/// <summary>Each time this is switched on, others follow.</summary>
public class ManipulateObjectsOnEnable : ManipulateObjectOnEnable;
