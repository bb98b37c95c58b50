public class DisableObjectOnCaught : Component;
