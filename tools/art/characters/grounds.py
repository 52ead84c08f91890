"""School grounds seen from behind home plate: the field of stadium.svg with other surroundings."""
import sys,re,random,os
import xml.etree.ElementTree as ET
sys.dont_write_bytecode=True
from place import ART
OUT=os.path.join(ART,'ui/backgrounds')
NS='{http://www.w3.org/2000/svg}'
def load(name):
    r=ET.parse(os.path.join(OUT,name+'.svg')).getroot(); return [(c.tag.replace(NS,''),dict(c.attrib),c) for c in r]
def num(v): s='%.1f'%v; return s[:-2] if s.endswith('.0') else s
def bake(d,s,tx,ty,sx=1):
    """path data scaled by s (sx=-1: mirrored) and moved"""
    out=''
    for c,a in re.findall(r'([A-Za-z])([^A-Za-z]*)',d):
        n=[float(v) for v in re.findall(r'-?(?:\d+\.?\d*|\.\d+)',a)]; C=c.upper(); rel=c!=C; X,Y=(0,0) if rel else (tx,ty); r=[]
        if C=='H': r=[v*s*sx+X for v in n]
        elif C=='V': r=[v*s+Y for v in n]
        elif C=='A':
            for i in range(0,len(n),7): q=n[i:i+7]; r+=[q[0]*s,q[1]*s,q[2],q[3],q[4] if sx>0 else 1-q[4],q[5]*s*sx+X,q[6]*s+Y]
        else: r=[v*s*(1 if i%2 else sx)+(Y if i%2 else X) for i,v in enumerate(n)]
        out+=c+' '.join(num(v) for v in r)
    return out
def hexrgb(h): h=h.lstrip('#'); h=''.join(c*2 for c in h) if len(h)==3 else h; return [int(h[i:i+2],16) for i in(0,2,4)]
def rgbhex(c): return '#%02X%02X%02X'%tuple(max(0,min(255,round(v))) for v in c)
def evening(h):
    """the mapping that the other evening pictures use for everything but sky and lamps"""
    r,g,b=hexrgb(h); y=.299*r+.587*g+.114*b
    r,g,b=[v+(y-v)*.38 for v in(r,g,b)]; return rgbhex((r*.90+26,g*.765+14,b*.60+25))
def rain(h):
    r,g,b=hexrgb(h); y=.299*r+.587*g+.114*b
    r,g,b=[v+(y-v)*.34 for v in(r,g,b)]; return rgbhex((r*.76,g*.80,b*.86))
LAND={'':lambda h:h.upper() if len(h)==7 else rgbhex(hexrgb(h)),'.evening':evening,'.rain':rain}
class Picture:
    def __init__(s,time): s.time=time; s.el=[]; s.defs=[]; s.map=LAND[time]; s.n=0
    def colour(s,v): return s.map(v) if v.startswith('#') else v
    def path(s,d,fill='none',op=None,raw=False,**k):
        c=(lambda v:v) if raw else s.colour
        a=''.join(' %s="%s"'%(x.replace('_','-'),c(v) if x=='stroke' else v) for x,v in k.items())
        s.el.append('<path d="%s" fill="%s"%s%s/>'%(d,c(fill),'' if op is None else ' opacity="%s"'%op,a))
    def circle(s,x,y,r,fill,**k): s.el.append('<circle cx="%s" cy="%s" r="%s" fill="%s"%s/>'%(num(x),num(y),num(r),s.colour(fill),''.join(' %s="%s"'%(a.replace('_','-'),s.colour(v) if a=='stroke' else v) for a,v in k.items())))
    def gradient(s,stops,raw=False,box=None,radial=False):
        s.n+=1; i='g%d'%s.n; c=(lambda v:v) if raw else s.colour
        st=''.join('<stop offset="%s" stop-color="%s"%s/>'%(q[0],c(q[1]),' stop-opacity="%s"'%q[2] if len(q)>2 else '') for q in stops)
        s.defs.append('<radialGradient id="%s" cx="0.5" cy="0.5" r="0.5">%s</radialGradient>'%(i,st) if radial else '<linearGradient id="%s" x1="0" y1="%s" x2="0" y2="%s"%s>%s</linearGradient>'%(i,*(box or (0,1)),' gradientUnits="userSpaceOnUse"' if box else '',st)); return 'url(#%s)'%i
    def copy(s,els,defs,k=1,tx=0,ty=0,sx=1,raw=False,swap=None):
        """elements of another picture, with their gradients"""
        seen={}
        def paint(v):
            if v.startswith('url('):
                q=v[5:-1]
                if q not in seen:
                    g=defs[q]; st=[(t.get('offset'),t.get('stop-color'))+((t.get('stop-opacity'),) if t.get('stop-opacity') else ()) for t in g]
                    b=(float(g.get('y1')),float(g.get('y2'))) if g.get('gradientUnits') else None
                    seen[q]=s.gradient(st,raw,b,g.tag.endswith('radialGradient'))
                return seen[q]
            v=(swap or {}).get(v.upper(),v); return v if raw or not v.startswith('#') else s.colour(v)
        for t,a,c in els:
            if t=='circle': d=dict(cx=num(float(a['cx'])*k*sx+tx),cy=num(float(a['cy'])*k+ty),r=num(float(a['r'])*k))
            else: d=dict(d=a['d'] if (k,tx,ty,sx)==(1,0,0,1) else bake(a['d'],k,tx,ty,sx))
            for x,v in a.items():
                if x in('cx','cy','r','d'): continue
                d[x]=paint(v) if x in('fill','stroke') else num(float(v)*k) if x=='stroke-width' else v
            s.el.append('<%s %s/>'%(t,' '.join('%s="%s"'%q for q in d.items())))
    def save(s,name):
        t='<svg xmlns="http://www.w3.org/2000/svg" width="1280" height="720" viewBox="0 0 1280 720"><defs>%s</defs>%s</svg>'%(''.join(s.defs),'\n'.join(s.el))
        open(os.path.join(OUT,name+s.time+'.svg'),'w').write(t+'\n')
def defs_of(p): return {g.get('id'):g for g in p[0][2]}
def box(x,y,w,h): return 'M%s %sh%sv%sh-%sz'%(num(x),num(y),num(w),num(h),num(w))
def sky(p):
    if p.time!='.rain':
        s=load('stadium'+p.time); end=next(i for i,q in enumerate(s) if q[1].get('d','').startswith('M-40 418')); p.copy(s[1:end],defs_of(s),raw=True); return
    s=load('stadium'); p.path('M0 0h1280v330h-1280z',p.gradient([(0,'#6F7F93'),(.45,'#9AA8B6'),(1,'#CFD7DD')],True),raw=True)
    r=random.Random(5)
    for y,c,n,m in((30,'#7B8A9C',13,64),(66,'#8C9AAA',12,52),(108,'#A0ACB9',13,44)):
        d=''
        for i in range(n):
            a=m*r.uniform(.75,1.25); x=-40+1360*i/(n-1)+r.uniform(-26,26); d+='M%s %sa%s %s 0 1 0 %s 0a%s %s 0 1 0 -%s 0'%(num(x-a*1.7),num(y),num(a*1.7),num(a*.5),num(a*3.4),num(a*1.7),num(a*.5),num(a*3.4))
        p.path(d,c,op=.55,raw=True)
    p.copy(s[3:15],defs_of(s),raw=True,swap={'#A9D2EF':'#8494A5','#D5EBFA':'#9DAAB8','#FFFFFF':'#AFBAC5'}); p.el=[re.sub('#BFE6FB','#CFD7DD',e) for e in p.el]; p.defs=[re.sub('#BFE6FB','#CFD7DD',e) for e in p.defs]
TREES={k:(224+5*i,x) for i,(k,x) in enumerate((('a',30),('b',72),('c',690),('d',742),('e',1060),('f',1122),('g',1190),('h',1256)))}
def tree(p,S,k,x,y,s,sx=1,swap=None):
    i,x0=TREES[k]; p.copy(S[i:i+5],{},s,x-x0*s*sx,y-440*s,sx,swap=swap)
BOARD=slice(67,144)
def field(p,F,grass,frame,sign):
    """scoreboard, fence, grass or clay, infield: all at the places that they have in the stadium"""
    d=defs_of(F)
    for x in(524,740): p.path(box(x,240,16,44),frame[1])
    off={'#E9F1F7':frame[0],'#FFE9A8':'#21493B','#4BE07A':'#0E2C23','#FFD23F':'#0E2C23','#FF5A5A':'#0E2C23'}
    p.copy([q for i,q in enumerate(F[BOARD],67) if i not in(69,70,71,143)],d,swap=off)      # no runs yet, all lamps off
    sign(p)
    top,base=fence_lines(F)
    out=p.gradient(grass['fill']); p.path('M0 262h1280v458h-1280z',out)
    p.copy(F[145:152],d,swap={'#6CC25A':grass['stripe']}); n=len(p.el)
    for i in range(n-7,n): p.el[i]=p.el[i].replace('opacity="0.75"','opacity="%s"'%grass['op'])
    p.copy(F[152:153],d,swap={'#C98F5E':grass['edge']})
    return top,base
def fence_lines(F):
    n=[float(v) for v in re.findall(r'-?[\d.]+',F[153][1]['d'])]; P=list(zip(n[::2],n[1::2])); h=len(P)//2
    return [q for q in P[h:] if -90<q[0]<1370][::-1],[q for q in P[:h] if -90<q[0]<1370]
def at(L,x):
    for a,b in zip(L,L[1:]):
        if a[0]<=x<=b[0]: return a[1]+(b[1]-a[1])*(x-a[0])/(b[0]-a[0])
def line(L): return 'M'+'L'.join('%s %s'%(num(x),num(y)) for x,y in L)
def infield(p,F): 
    p.copy(F[155:166],defs_of(F)); 
    if p.time=='.rain':   # standing water, away from everybody's feet
        w=p.gradient([(0,'#B9C6D1'),(1,'#8D9DAD')],True)
        for x,y,a in((196,440,92),(1120,452,80),(140,628,112),(1150,662,104),(246,392,46),(880,505,40)):
            p.path('M%d %da%d %s 0 1 0 %d 0a%d %s 0 1 0 -%d 0z'%(x-a,y,a,num(a*.1),2*a,a,num(a*.1),2*a),'#6E4A30',op=.35); p.path('M%s %sa%s %s 0 1 0 %s 0a%s %s 0 1 0 -%s 0z'%(num(x-a*.93),y,num(a*.93),num(a*.084),num(a*1.86),num(a*.93),num(a*.084),num(a*1.86)),w,op=.8,raw=True)
            p.path('M%s %sh%s'%(num(x-a*.5),num(y-a*.03),num(a*.5)),stroke='#E6ECF1',stroke_width='1.6',stroke_linecap='round',op=.7,raw=True)
    p.copy(F[166:],defs_of(F))
def light(p):
    if p.time=='.evening': s=load('stadium.evening'); p.copy(s[-2:],defs_of(s),raw=True)
LIT=('#FFE2A0','#FFD27C')
def own(time):
    """the club's own ground: sand up to a green net, the white school with its clock, the gym"""
    p=Picture(time); F=load('stadium'); S=load('school-ground'); D=defs_of(S); r=random.Random(3); sky(p)
    p.copy(F[15:17],{})
    for k,x,s in(('b',24,.74),('e',96,.66),('c',168,.8),('a',236,.62)): tree(p,S,k,x,262,s)
    p.copy(S[216:224],D,.64,-168,-20)                       # gym
    B=[(t,dict(a),c) for t,a,c in S[19:216]]                # school
    if time:
        for t,a,c in B:
            if a.get('fill')=='url(#d11)' and r.random()<(.42 if time=='.evening' else .22): a['fill']='lit'
    n=len(p.el); p.copy(B,D,.6,742,-2)
    for i in range(n,len(p.el)):
        if 'fill="lit"' in p.el[i]: p.el[i]=p.el[i].replace('fill="lit"','fill="%s"'%(LIT[i%2] if time=='.evening' else '#E9DCB4'))
    for k,x,s in(('d',296,.6),('g',482,.56),('c',806,.5),('f',1188,.56),('h',1252,.62)): tree(p,S,k,x,264,s)
    def sign(p):
        p.path('M598 72l5 -27a4 4 0 0 1 4 -3h66a4 4 0 0 1 4 3l5 27z','#2F6E50'); 
        for x,y in((-5,-5),(5,-5),(-5,5),(5,5)): p.circle(640+x,57+y,5.4,'#FFC83D')
        p.path('M640 59q1 6 5 8',stroke='#FFC83D',stroke_width='2.4',stroke_linecap='round')
    clay=dict(fill=[(0,'#DDB183'),(.12,'#E2B788'),(1,'#E2B788')],stripe='#F3D2A8',op=.42,edge='#8CBF62')
    top,base=field(p,F,clay,('#3C7A5A','#2F6E50'),sign)
    # hedge behind the net
    poly=line(top)+'L'+line(base[::-1])[1:]+'z'
    p.path(poly,p.gradient([(0,'#3F8F55'),(1,'#2B6E46')]))
    for c,o,w in(('#58A95C',0,6),('#2B7A4B',13,7)):
        d=''; x=-20
        while x<1300: a=w*r.uniform(.8,1.5); y=at(top,x)+9+o+r.uniform(-2,4); d+='M%s %sa%s %s 0 1 0 %s 0a%s %s 0 1 0 -%s 0'%(num(x-a),num(y),num(a),num(a*.6),num(2*a),num(a),num(a*.6),num(2*a)); x+=a*2.6
        p.path(d,c,op=.6)
    d=''.join('M%s %sL%s %s'%(num(x),num(at(top,x)),num(x),num(at(base,x))) for x in range(0,1281,8)); d+=''.join(line([(x,y+(b-y)*t) for (x,y),(_,b) in zip(top,base)]) for t in(.2,.4,.6,.8))
    p.path(d,stroke='#E4F3E6',stroke_width='0.9',op=.3)
    for x in range(0,1281,64): p.path('M%s %sL%s %s'%(x,num(at(top,x)-2),x,num(at(base,x)+1)),stroke='#2F6E50',stroke_width='4',stroke_linecap='round'); p.path('M%s %sL%s %s'%(x-1,num(at(top,x)-1),x-1,num(at(base,x)-1)),stroke='#8CC7A0',stroke_width='1.2',stroke_linecap='round')
    p.path(line(top),stroke='#2F6E50',stroke_width='4.4',stroke_linejoin='round'); p.path(line([(x,y-1) for x,y in top]),stroke='#8CC7A0',stroke_width='1.3')
    p.path(line([(x,y+1) for x,y in base]),stroke='#6FA952',stroke_width='3.4',op=.9)
    infield(p,F); light(p); p.save('match-ground-1')
def wing(p,x,w,y,base,floors,cols,lit,r,wall,gable=False):
    """part of the other school: plastered wall, tiled roof, tall windows"""
    p.path(box(x,y,w,base-y),wall)
    p.path(box(x,base-9,w,9),'#B79A83')
    h=(base-y-12)/floors; step=w/cols; ww=min(15,step*.62); glass=lits=bars=sills=''
    for f in range(floors):
        for c in range(cols):
            wx,wy=x+step*(c+.5)-ww/2,y+7+f*h; q=box(wx,wy,ww,h*.62)
            if r.random()<lit: lits+=q
            else: glass+=q
            bars+='M%s %sv%sM%s %sh%s'%(num(wx+ww/2),num(wy),num(h*.62),num(wx),num(wy+h*.24),num(ww)); sills+=box(wx-1.5,wy+h*.62,ww+3,2)
    p.path(glass,p.gradient([(0,'#6FA6CF'),(1,'#A9D3EC')]))
    if lits: p.path(lits,LIT[0] if p.time=='.evening' else '#E9DCB4',raw=True)
    p.path(bars,stroke='#FBF6EC',stroke_width='1.3'); p.path(sills,'#C9A98C')
    if gable:
        m=x+w/2; p.path('M%s %sL%s %sL%s %sz'%(num(x-5),num(y+1),num(m),num(y-w*.42),num(x+w+5),num(y+1)),'#A84E3C'); p.path('M%s %sL%s %sL%s %sz'%(num(x+6),num(y),num(m),num(y-w*.42+10),num(x+w-6),num(y)),wall)
        p.circle(m,y-w*.13,w*.085,'#FBF6EC',stroke='#8A4233',stroke_width='2')
    else:
        p.path('M%s %sL%s %sh%sL%s %sz'%(num(x-4),num(y+1),num(x+7),num(y-19),num(w-14),num(x+w+4),num(y+1)),'#B95A45'); p.path('M%s %sh%sM%s %sh%s'%(num(x+3),num(y-6),num(w-6),num(x+6),num(y-12.5),num(w-12)),stroke='#8F4233',stroke_width='1.2',op=.55)
def other(time):
    """another school's ground: rough grass, a low wall, an old schoolhouse below the mountains"""
    p=Picture(time); F=load('stadium'); S=load('school-ground'); r=random.Random(8); sky(p)
    lit={'':0,'.evening':.4,'.rain':.22}[time]
    p.path('M-20 262L-20 176Q60 150 128 118Q170 98 214 128Q262 160 318 150Q372 138 430 172L560 230V262z','#8DB8D2'); p.path('M690 262V222Q790 190 870 140Q930 104 984 132Q1040 168 1104 150Q1168 126 1216 146L1300 182V262z','#8DB8D2')
    p.path('M-20 262V214Q80 180 170 196Q270 214 372 202Q470 196 560 226V262z','#5F9F86'); p.path('M700 262V226Q820 196 930 206Q1040 214 1130 194Q1220 184 1300 212V262z','#5F9F86')
    wall='#F3E3C6'
    wing(p,236,254,178,262,2,12,lit,r,wall); wing(p,790,268,178,262,2,12,lit,r,wall); wing(p,322,84,164,262,2,4,lit,r,'#FAEEDA',True); wing(p,880,84,164,262,2,4,lit,r,'#FAEEDA',True)
    p.path('M1101 262V108',stroke='#8A97A8',stroke_width='3.4',stroke_linecap='round'); p.path('M1103 112q14 -7 26 0t24 0v18q-12 7 -24 0t-26 0z','#C8414F'); p.circle(1101,106,3.6,'#F2C14B')
    pine={'#1F6B45':'#24584A','#2F9150':'#35785A','#63B852':'#5C9C66','#9AD765':'#8ABF7C'}; pink={'#1F6B45':'#C9718C','#2F9150':'#EE9FB4','#63B852':'#F9C2CF','#9AD765':'#FFE3EA'}
    for k,x,s,w in(('e',18,.7,None),('a',92,.62,None),('g',160,.72,None),('b',222,.5,None),('d',498,.54,None),('c',786,.46,None),('f',1078,.4,None),('h',1172,.66,None),('a',1236,.74,None)): tree(p,S,k,x,264,s,swap=pine if w is None else pink)
    def sign(p): p.path('M552 72v-8a4 4 0 0 1 4 -4h168a4 4 0 0 1 4 4v8z','#8A5A3C'); p.path('M566 66h148',stroke='#D9B48C',stroke_width='2',stroke_linecap='round',op=.8)
    grass=dict(fill=[(0,'#7DB25A'),(.1,'#74A953'),(1,'#74A953')],stripe='#8FBF66',op=.5,edge='#D2A878')
    top,base=field(p,F,grass,('#A8744E','#7A5036'),sign)
    # bare patches where the outfielders stand
    for x,y,a in((276,309,54),(668,303,46),(1040,308,54)): p.path('M%d %da%d %s 0 1 0 %d 0a%d %s 0 1 0 -%d 0z'%(x-a,y,a,num(a*.1),2*a,a,num(a*.1),2*a),'#C9A96C',op=.5)
    d=''
    for i in range(150): x,y=r.uniform(0,1280),r.uniform(294,328); d+='M%s %sl1.5 -4l1.5 4'%(num(x),num(y))
    p.path(d,stroke='#5C9247',stroke_width='1.2',op=.55)
    poly=line(top)+'L'+line(base[::-1])[1:]+'z'
    p.path(poly,p.gradient([(0,'#E6DDCD'),(1,'#BFB3A0')]))
    d=''.join('M%s %sL%s %s'%(x,num(at(top,x)+9),x,num(at(base,x))) for x in range(40,1281,80)); p.path(d,stroke='#9C8F7C',stroke_width='2',op=.7)
    p.path(line([(x,y+(b-y)*.56) for (x,y),(_,b) in zip(top,base)]),stroke='#FBF7EE',stroke_width='2',op=.6)
    p.path(line([(x,y+4) for x,y in top]),stroke='#8A5A3C',stroke_width='9',stroke_linejoin='round'); p.path(line([(x,y+1) for x,y in top]),stroke='#C08A5E',stroke_width='2.6')
    p.path(line([(x,y+1) for x,y in base]),stroke='#5C9247',stroke_width='3.4',op=.8)
    infield(p,F); light(p); p.save('match-ground-2')
if __name__=='__main__':
    for t in('','.evening','.rain'): own(t); other(t)
