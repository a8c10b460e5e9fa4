using Doravix.App;
using Doravix.Engine;

return Host.Run(Launch.Start, Launch.Options);
